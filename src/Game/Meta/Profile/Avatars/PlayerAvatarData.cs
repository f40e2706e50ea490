namespace Game.Meta;

/// <summary>Whether the player owns a portrait. He keeps it forever.</summary>
public sealed class PlayerAvatarData : UnitSimpleData<PlayerAvatarConfig>
{
    public bool unlocked { get; private set; }

    /// <summary>The portrait's name as a reward.</summary>
    public string RewardName => LocalizedUtils.Format("头像:{0}", LocalizedUtils.StringForKey(config.name));

    /// <returns>Whether the player didn't own it before.</returns>
    public bool unlock()
    {
        var wasLocked = !unlocked;
        unlocked = true;
        return wasLocked;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("ul", unlocked, config.unlocked);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) => unlocked = saved.boolValue("ul", config.unlocked);
}
