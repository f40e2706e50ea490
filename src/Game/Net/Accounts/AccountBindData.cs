namespace Game.Net;

/// <summary>An account that is bound to the player's game.</summary>
public sealed partial class AccountBindData : UnitSimpleData<AccountBindConfig>
{
    /// <summary>The account's id at its service.</summary>
    [Saved] public string aId { get; private set; } = "";

    /// <summary>The service: an <see cref="AccountBindType"/>.</summary>
    [Saved] public string type { get; private set; } = "";

    [Saved] public string name { get; private set; } = "";

    [Saved] public int subType { get; private set; }

    [Saved] public bool realName { get; private set; }

    [Saved] public bool adult { get; private set; }

    public bool hasBind => aId != "";
}
