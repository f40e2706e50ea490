namespace Game.Data;

/// <summary>What all pieces of player data have in common, whatever configuration they belong to.</summary>
public interface IUnitSimpleData
{
    int id { get; }

    Dictionary<string, object?> toCacheData();
}
