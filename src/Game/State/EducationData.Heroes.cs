using Game.Battle.Heroes;

namespace Game.State;

/// <summary>The player's heroes and what they wear.</summary>
// TODO: hero - choosing and saving
public partial class EducationData
{
    public HeroData heroData { get; } = new();

    public HeroData getHeroData(int id) => heroData;

    public void setSuit(HeroData heroData, HeroSuitData? suit, bool manual = false, bool force = false) { }
}
