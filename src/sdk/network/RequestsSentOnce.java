package carwash;

import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okhttp3.ResponseBody;
import okio.BufferedSink;

/**
 * When a connection breaks, Android sends what was under way once more by itself, also what had arrived: a purchase
 * would be made twice. A body that can be written only once keeps it from that.
 */
public final class RequestsSentOnce implements Interceptor {
  public static void install(Context context) {
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder(context)
                .addInterceptor(new RequestsSentOnce())
                .addInterceptor(chain -> readWhole(chain.proceed(chain.request())))
                // A connection that was lost without a word would else be used for a quarter of an hour.
                .pingInterval(15, TimeUnit.SECONDS)
                .build());
  }

  /**
   * Expo hands on what has come of an answer that broke off, as if it were all: often nothing, which reads like a success.
   * Here it fails its request. Pictures and the like aren't kept waiting.
   */
  private static Response readWhole(Response response) throws IOException {
    ResponseBody body = response.body();
    MediaType type = body.contentType();
    if (type == null || !type.subtype().equals("json")) return response;
    try {
      body.source().request(Long.MAX_VALUE);
      return response;
    } catch (IOException error) {
      response.close();
      throw error;
    }
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new OneShotBody(body)).build());
  }

  private static final class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
