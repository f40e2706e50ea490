namespace Game.Meta;

[Flags]
public enum InstantiateRewardFlag
{
    None = 0,
    /// <summary>No equipment on loan.</summary>
    NoEquipTryUse = 1,
}
