namespace Game.Meta;

/// <summary>A technique that the hero has learnt in this run.</summary>
// TODO: growth - techniques in battle
public partial class TechIns : IHeroGain
{
    public void startWithUnit(Hero hero, TechData data) { }

    public void stop() { }
}
