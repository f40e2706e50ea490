namespace Game.Data;

/// <summary>The common part of all pieces of player data, whatever their configuration.</summary>
public interface IUnitSimpleData
{
    int id { get; }

    Dictionary<string, object?> toCacheData();
}
