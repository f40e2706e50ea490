namespace Server;

/// <summary>The server's "no". The player sees the message where a call's screen shows one.</summary>
internal sealed class Refusal(int status, string message = "") : Exception(message)
{
    /// <summary>The signature does not fit the call.</summary>
    public const int WrongSignature = -1;

    public int Status { get; } = status;
}
