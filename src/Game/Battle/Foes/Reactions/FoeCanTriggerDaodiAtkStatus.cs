namespace Game.Battle;

public enum FoeCanTriggerDaodiAtkStatus
{
    None,

    /// <summary>The foe has just landed: the hero may strike it where it lies.</summary>
    Stay,
}
