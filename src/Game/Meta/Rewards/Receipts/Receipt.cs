namespace Game.Meta;

/// <summary>A reward that the player has got. It stays open until he has been told of it and its amount is on its counter.</summary>
/// <param name="channel">What he got it for; null after a restart.</param>
/// <param name="isHidden">Whether the counter waits for icons that fly to it.</param>
public sealed class Receipt(SimpleRewardConfig reward, string? channel = null, bool isHidden = false)
{
    public SimpleRewardConfig Reward { get; } = reward;

    public string? Channel { get; } = channel;

    public bool IsTold { get; set; }

    public bool IsHidden { get; set; } = isHidden;

    /// <summary>Seconds of free screen since he has got it.</summary>
    public int Waited { get; set; }
}
