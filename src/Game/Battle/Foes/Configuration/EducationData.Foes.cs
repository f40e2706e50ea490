namespace Game.State;

/// <summary>All kinds of foes and allies, and how often foes have said their dialogues.</summary>
public partial class EducationData
{
    public FoeConfigRoot? foeConfigRoot => FoeDataHandler.Instance.configRoot;

    public FoeConfigRoot? npcConfigRoot => NpcDataHandler.Instance.configRoot;

    public FoeDialogueDataRoot? foeDialogueDataRoot => FoeDialogueDataHandler.Instance.dataRoot;

    public FoeConfig? getFoeConfig(int foeId) => FindFoe(foeConfigRoot, foeId);

    public bool foeContainDialogue(Foe foe) => getFoeDialogueUnitData(foe) != null;

    public FoeDialogueUnitData? getFoeDialogueUnitData(Foe foe) => foeDialogueDataRoot?.unitDialogues.GetValueOrDefault(foe.foeConfig.id);

    /// <summary>Counts that a dialogue was said once more, and saves that.</summary>
    public void upgradeFoeDialogue(FoeDialogueData dialogue)
    {
        dialogue.upgrade();
        saveFoeDialogue();
    }

    public void saveFoeDialogue() => addCacheData("foeDialogue");

    private static FoeConfig? FindFoe(FoeConfigRoot? kinds, int id)
    {
        var found = kinds?.getConfig(id);
        if (found == null)
            Log.Error("找不到foeId: " + id);
        return found;
    }
}
