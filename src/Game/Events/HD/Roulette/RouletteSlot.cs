using CommonUI;
using EducationUI;

namespace HDUI;

/// <summary>A slot on the board. It shakes, opens and presents its prize, which was given before.</summary>
public abstract class RouletteSlot : Button
{
    private EducationNode educationNode = null!;
    private HDRouletteSlotData slotData = null!;

    public bool IsClosed => slotData.item == null;

    public void reload(EducationNode educationNode, HDRouletteSlotData slotData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.slotData) = (educationNode, slotData);
        GetController("tint")!.SelectedIndex = (slotData.id + slotData.id / 8) % GetController("tint")!.PageCount;
        Scope.Listen(slotData, it => it.updateItemEvent += (_, reward) =>
        {
            if (reward == null)
                reloadView();
            else
                Present(reward);
        });
        reloadView();
    }

    protected abstract void Present(SimpleRewardListConfig reward);

    /// <param name="sentence">Source text that says where the reward was found.</param>
    protected void OpenAndShow(SimpleRewardListConfig reward, string sentence)
    {
        var found = educationNode.Keep(new RewardWindow(reward) { title2 = LocalizedUtils.StringForKey(sentence) });
        var openAni = GetTransition("openAni")!;
        openAni.SetHook("open", reloadView);
        openAni.SetHook("showWindow", () => PopupManager.Instance.ShowWindow(found));
        openAni.Play();
    }

    protected void reloadView()
    {
        if (IsDisposed) // the run has ended while the player looked at his prize
            return;

        GetController("status")!.SelectedPage = slotData.item == null ? "locked" : "unlocked";
        if (slotData.item != null)
            GetChild<ItemNode>("itemNode")!.reload(slotData.Given);
    }
}

/// <summary>A casket.</summary>
public sealed partial class HDRouletteSlotNode : RouletteSlot
{
    protected override void Present(SimpleRewardListConfig reward) => OpenAndShow(reward, "在宝匣中发现了:");
}

/// <summary>An envelope, which is opened in a window of its own.</summary>
public sealed partial class HDRouletteSlotNode2 : RouletteSlot
{
    protected override void Present(SimpleRewardListConfig reward) =>
        PopupManager.Instance.ShowWindow(new HDSfRewardWindow2(reward, reloadView));
}

/// <summary>A sachet.</summary>
public sealed partial class HDRouletteSlotNode3 : RouletteSlot
{
    protected override void Present(SimpleRewardListConfig reward) => OpenAndShow(reward, "在香囊中发现了:");
}
