namespace Game.Net;

/// <summary>Whether a call was answered. The server's verdict is the answer's status.</summary>
public enum HttpErrorNo
{
    None,
    Finish,

    /// <summary>No answer, or one that is not from the game's server.</summary>
    StatusError,
    EmptyResponse,
    UnpackError,

    /// <summary>The answer's signature is wrong.</summary>
    VerifyError,
}
