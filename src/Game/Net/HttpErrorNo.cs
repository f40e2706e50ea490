namespace Game.Net;

/// <summary>Did the server give a verdict at all? What it is stands in the answer's status.</summary>
public enum HttpErrorNo
{
    None,
    Finish,

    /// <summary>No answer, or one that is no answer of the game's server.</summary>
    StatusError,
    EmptyResponse,
    UnpackError,

    /// <summary>The answer's signature is wrong.</summary>
    VerifyError,
}
