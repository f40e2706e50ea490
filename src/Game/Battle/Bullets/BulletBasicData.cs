namespace Game.Battle;

/// <summary>Data that all bullets of one side share.</summary>
/// <param name="unitType">The name under which contact listeners know the bullets.</param>
/// <param name="parentNode">The node to which the bullets are added.</param>
/// <param name="stackObjects">The pools of the bullets, by the id of their data row.</param>
/// <param name="originLayer">The collision layer, which decides whom the bullets hit.</param>
public sealed record BulletBasicData(
    string unitType, CCNode parentNode, Dictionary<int, UnitStackObject> stackObjects, UnitLayer originLayer);
