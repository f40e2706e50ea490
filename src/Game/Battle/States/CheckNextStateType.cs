namespace Game.Battle;

/// <summary>Which states may follow a state.</summary>
public enum CheckNextStateType
{
    /// <summary>Only the states in <see cref="State.validNextStates"/>.</summary>
    Valid,

    /// <summary>All but the states in <see cref="State.unvalidNextStates"/>.</summary>
    Unvalid,

    /// <summary>Any state.</summary>
    True,
}
