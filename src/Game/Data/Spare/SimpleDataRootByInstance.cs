namespace Game.Data;

/// <summary>Like <see cref="SimpleDataRootByInstanceByDict{A, B, C}"/>, saved as a list.</summary>
public class SimpleDataRootByInstance<A, B, C> : InstancesByList<A, B, C> where B : SimpleInstance<A>, new()
{
    protected virtual string key => "data";

    private protected override A SharedConfig => default!;
}
