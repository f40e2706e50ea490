namespace Game.Battle;

/// <summary>What each turn of a timed volley creates. The patterns are named after the attacks that had them first.</summary>
public static class FoeVolleyPattern
{
    /// <summary>Groups of shots from the sky.</summary>
    public const string GroupShootFoeAttack = nameof(GroupShootFoeAttack);

    /// <summary>One from below, under the target.</summary>
    public const string Foe24Attack12 = nameof(Foe24Attack12);

    /// <summary>One from below, beside the volley's start.</summary>
    public const string Foe24Attack11 = nameof(Foe24Attack11);

    /// <summary>One from the foe's hand to a place beside the volley's start.</summary>
    public const string Foe30Attack1 = nameof(Foe30Attack1);

    /// <summary>One that appears beside the volley's start.</summary>
    public const string Foe29Attack2 = nameof(Foe29Attack2);

    /// <summary>No shot: an illusion comes down beside the target.</summary>
    public const string Foe27Attack3 = nameof(Foe27Attack3);
}
