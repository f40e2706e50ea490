namespace Game.Meta;

partial class UnlockSystemData
{
    /// <summary>Free for use by the feature itself.</summary>
    public object? hookObj { get; set; }

    public bool unlockByLevel(int level) => config.type == UnlockSystemType.Level && level >= config.level && unlock();
}
