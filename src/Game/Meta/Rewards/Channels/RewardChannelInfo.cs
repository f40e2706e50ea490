namespace Game.Meta;

/// <summary>What players call a channel.</summary>
public sealed class RewardChannelInfo(string key, string text)
{
    public string key { get; } = key;

    public string name => LocalizedUtils.StringForKey(text);
}
