using EquipmentUI;

namespace EducationUI;

/// <summary>Carries out the merges that the player has confirmed, one recipe at a time.</summary>
public partial class EducationNode
{
    private bool inEquipMerge;

    /// <summary>Starts the animation; the pieces are taken in the middle of it.</summary>
    public void mergeEquipment(EquipMergeData mergeData, EquipManagerMergeCellNode cellNode)
    {
        if (inEquipMerge || !mergeData.IsComplete)
            return;

        inEquipMerge = true;
        var window = new EquipMergeAniWindow(mergeData, cellNode);
        window.aniCompleteEvent += onEquipMergeAniComplete;
        window.Scope.Defer(() => inEquipMerge = false); // also runs if the window closes early
        PopupManager.Instance.ShowWindow(window);
    }

    /// <summary>Makes a resource from others. If they don't suffice, tells the player what the recipe takes.</summary>
    public void mergeResource(EquipMergeData mergeData)
    {
        if (!CanPayMergeOrTell(mergeData))
            return;

        mainData.mergeResource(mergeData);
        PopupManager.Instance.ShowWindow(new RewardWindow(mergeData.config.result));
    }

    public bool CanPayMergeOrTell(EquipMergeData mergeData)
    {
        var canPay = mergeData.config.cost.All(cost => mainData.checkResourceEnough(cost.rewardId, cost.count));
        if (!canPay)
            Toast.Show("{0}{1}才能合成", mergeData.name, mergeData.desc);
        return canPay;
    }

    private void onEquipMergeAniComplete(EquipMergeAniWindow window, EquipMergeData mergeData) =>
        window.instances = mainData.mergeEquipment(mergeData);
}
