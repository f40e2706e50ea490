namespace Game.Meta;

/// <summary>A channel's name for the player.</summary>
public sealed class RewardChannelInfo(string key, string text)
{
    public string key { get; } = key;

    public string name => LocalizedUtils.StringForKey(text);
}
