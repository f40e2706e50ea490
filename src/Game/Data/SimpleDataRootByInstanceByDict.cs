namespace Game.Data;

/// <summary>A module's player data that consists of instances alone. Each finds its configuration by itself.</summary>
public class SimpleDataRootByInstanceByDict<A, B, C> : InstancesByDict<A, B, C> where B : SimpleInstance<A>, new()
{
    protected virtual string key => "data";

    private protected override A SharedConfig => default!;
}
