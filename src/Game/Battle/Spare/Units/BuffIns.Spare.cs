/*
 * Builds a text key, such as buff12 for id 12, and reaches shared objects through the hero.
 */
using EducationUI;

namespace Game.Battle;

partial class BuffIns
{
    public string key => $"buff{config.id}";

    public EducationData mainData => hero.mainData;

    public EducationNode mainNode => hero.mainNode;

    public UnitManager unitMgr => hero.unitMgr;
}
