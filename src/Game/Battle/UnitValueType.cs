namespace Game.Battle;

/// <summary>One value that the player can raise, and the classes that hold it.</summary>
/// <param name="key">Its name in configuration and save, such as "effect".</param>
/// <param name="cost">The formula of its cost.</param>
/// <param name="effect">The formula of its effects.</param>
/// <param name="className">The class of its configuration.</param>
/// <param name="dataClassName">The class of what the player has of it.</param>
public sealed record UnitValueType(string key, int cost, int effect, string className, string dataClassName);
