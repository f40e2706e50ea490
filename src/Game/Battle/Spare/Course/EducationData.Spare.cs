/*
 * Gives access to the category settings of foes and NPCs, and changes the mute setting.
 */
namespace Game.State;

partial class EducationData
{
    public FoeCategoryConfigRoot? foeCategoryConfigRoot => FoeCategoryDataHandler.Instance.configRoot;

    public FoeCategoryConfigRoot? npcCategoryConfigRoot => NpcCategoryDataHandler.Instance.configRoot;

    public FoeConfig? getNpcConfig(int npcId) => FindFoe(npcConfigRoot, npcId);

    public void setMute(bool mute)
    {
        // The hero data changes first, so listeners and the save both find the new value.
        heroData.setMute(mute);
        changeMuteAction?.Invoke(mute);
        saveHero();
    }
}
