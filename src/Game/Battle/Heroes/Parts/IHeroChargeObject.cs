namespace Game.Battle;

/// <summary>A skill that uses the hero's charges.</summary>
public interface IHeroChargeObject
{
    /// <summary>Whether the next charge may begin.</summary>
    bool canNext { get; }
}
