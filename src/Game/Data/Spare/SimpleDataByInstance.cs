namespace Game.Data;

/// <summary>Like <see cref="SimpleDataByInstanceByDict{A, B}"/>, saved as a list.</summary>
public class SimpleDataByInstance<A, B> : InstancesByList<A, B, A> where B : SimpleInstance<A>, new()
{
    private protected override A SharedConfig => config;
}
