namespace Game.Data;

/// <summary>Instances that all belong to one entry of the configuration.</summary>
public class SimpleDataByInstanceByDict<A, B> : InstancesByDict<A, B, A> where B : SimpleInstance<A>, new()
{
    private protected override A SharedConfig => config;
}
