namespace Game.Battle;

/// <summary>Which states may follow one.</summary>
public enum CheckNextStateType
{
    /// <summary>Only those in <see cref="State.validNextStates"/>.</summary>
    Valid,

    /// <summary>All but those in <see cref="State.unvalidNextStates"/>.</summary>
    Unvalid,

    /// <summary>Any.</summary>
    True,
}
