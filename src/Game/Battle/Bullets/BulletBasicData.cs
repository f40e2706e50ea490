namespace Game.Battle;

/// <summary>What all bullets of one side have in common.</summary>
/// <param name="unitType">What others call them.</param>
/// <param name="parentNode">What they are put on.</param>
/// <param name="stackObjects">Where they wait to be used again, by the id of their configuration.</param>
/// <param name="originLayer">Decides whom they hit.</param>
public sealed record BulletBasicData(
    string unitType, CCNode parentNode, Dictionary<int, UnitStackObject> stackObjects, UnitLayer originLayer);
