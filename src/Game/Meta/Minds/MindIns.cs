namespace Game.Meta;

/// <summary>An inner art that works on the hero.</summary>
// TODO: minds
public partial class MindIns : IHeroGain
{
    public void startWithUnit(Hero hero, MindData data, bool firstGain) { }

    public void stop() { }
}
