namespace Game.Data;

/// <summary>The player data of a module whose configuration is a <see cref="SimpleConfigRoot{T}"/>.</summary>
public class SimpleDataRoot<A, B, C> : UnitDataRoot<A, B, C>, ISimpleDataRoot
    where A : NSConfigObject, new()
    where B : UnitSimpleData<A>, new()
    where C : SimpleConfigRoot<A>
{
    NSConfigObject ISimpleDataRoot.config => config;

    private protected override IReadOnlyDictionary<int, A> Entries => config.configs;
}
