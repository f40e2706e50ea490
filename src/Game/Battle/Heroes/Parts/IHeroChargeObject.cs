namespace Game.Battle;

/// <summary>A skill that has to do with charging.</summary>
public interface IHeroChargeObject
{
    /// <summary>The next charge may begin.</summary>
    bool canNext { get; }
}
