namespace Game.Data;

/// <summary>A module's player data that consists only of instances. Each instance finds its configuration itself.</summary>
public class SimpleDataRootByInstanceByDict<A, B, C> : InstancesByDict<A, B, C> where B : SimpleInstance<A>, new()
{
    protected virtual string key => "data";

    private protected override A SharedConfig => default!;
}
