namespace Server;

/// <summary>Refuses a call. Some screens show the message to the player.</summary>
internal sealed class Refusal(int status, string message = "") : Exception(message)
{
    /// <summary>The signature does not fit the call.</summary>
    public const int WrongSignature = -1;

    public int Status { get; } = status;
}
