/*
 * Splits the account settings in two: initialize hands the "switch" and "bind" dictionaries to
 * child objects that exist from construction on, and an entry that is missing or is no dictionary
 * reaches its child as null.
 */
namespace Game.Net;

public sealed class AccountConfig : NSConfigObject
{
    public AccountSwitchConfig switchConfig { get; } = new();

    public AccountBindConfig bind { get; } = new();

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        switchConfig.initialize(parameters?.GetValueOrDefault("switch") as Dictionary<string, object?>);
        bind.initialize(parameters?.GetValueOrDefault("bind") as Dictionary<string, object?>);
    }
}

/// <summary>The daily limit of changes to another saved game.</summary>
public sealed partial class AccountSwitchConfig : NSConfigObject
{
    [Read] public int limit { get; private set; }
}

public sealed class AccountBindConfig : NSConfigObject;
