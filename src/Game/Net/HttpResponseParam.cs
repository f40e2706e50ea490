using System.Net;
using Google.Protobuf;
using Messages;

namespace Game.Net;

/// <summary>The answer to a call, valid until the next call begins.</summary>
public class HttpResponseParam
{
    private bool wasTurnedAway;

    public string tag { get; protected set; } = "";

    public HttpErrorNo errno { get; protected set; }

    /// <summary>The server's verdict: 0 for success.</summary>
    public int status { get; protected set; }

    /// <summary>A sentence for the player if the call was refused.</summary>
    public string message { get; protected set; } = "";

    public string token { get; protected set; } = "";

    /// <summary>The last answer; an empty one before the first. Each answer is a new message.</summary>
    public IMessage body { get; private set; } = null!;

    public BaseResp? baseInfo { get; private set; }

    public MessageParser parser { get; private set; } = null!;

    public bool isSucc => errno == HttpErrorNo.Finish && status == 0;

    /// <summary>Whether there was no answer, so that the call's effect is unknown.</summary>
    public bool isUnknown => errno != HttpErrorNo.Finish;

    /// <summary>Whether only a new login helps.</summary>
    public bool NeedsLogin => isUnknown ? wasTurnedAway : status is SessionStatus.PlaysElsewhere or SessionStatus.LoginEnded;

    public virtual void initialize<A>(string tag) where A : IMessage, new()
    {
        this.tag = tag;
        body = new A();
        parser = body.Descriptor.Parser;
    }

    public void reset() => (errno, status, message) = (HttpErrorNo.None, 0, "");

    public void accept(WebAnswer? response)
    {
        reset(); // another call of this kind may have been answered meanwhile
        wasTurnedAway = response is { StatusCode: (int)HttpStatusCode.Unauthorized };
        if (response is { StatusCode: 200 })
        {
            acceptResp(response);
            return;
        }

        errno = HttpErrorNo.StatusError;
        if (response != null)
            Log.Info($"{tag}.response.StatusCode:{response.StatusCode}");
    }

    public void verifyToken(string? expected, bool disabled)
    {
        if (!disabled && (string.IsNullOrEmpty(expected) || expected != token))
            errno = HttpErrorNo.VerifyError;
    }

    protected virtual void acceptResp(WebAnswer response)
    {
        if (response.Body.Length == 0)
        {
            Log.Info($"{tag}.onPostFinished: body is null");
            errno = HttpErrorNo.EmptyResponse;
            return;
        }

        try
        {
            body = parser.ParseFrom(response.Body);
        }
        catch (InvalidProtocolBufferException)
        {
            errno = HttpErrorNo.UnpackError;
            return;
        }

        baseInfo = body.Descriptor.FindFieldByName("baseinfo").Accessor.GetValue(body) as BaseResp;
        if (baseInfo == null)
        {
            Log.Info($"{tag} this.baseInfo unpack error");
            errno = HttpErrorNo.UnpackError;
            return;
        }

        errno = HttpErrorNo.Finish;
        (status, message, token) = (baseInfo.Status, baseInfo.Message, baseInfo.Token);
        Log.Info($"{tag}onPostFinished.status:{status} message: {message}");
    }
}
