namespace Game.Meta;

[Flags]
public enum InstantiateRewardFlag
{
    None = 0,
    /// <summary>Leaves out equipment on trial.</summary>
    NoEquipTryUse = 1,
}
