namespace Game.Battle;

public enum FoeCanTriggerDaodiAtkStatus
{
    None,

    /// <summary>It has just landed: the hero may strike it where it lies.</summary>
    Stay,
}
