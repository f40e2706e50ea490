namespace Game.Battle;

/// <summary>Why a foe attacks.</summary>
public enum FoeAttackType
{
    None,
    Normal,

    /// <summary>The foe strikes back.</summary>
    Counter,
}
