using CommonUI;

namespace BingoHDUI;

/// <summary>Shows a cell or a line of the bingo board.</summary>
public abstract class BingoSlotNode : UIComponent
{
    public void reload(BingoSlot rewardData)
    {
        GetTransition("openAni")!.Stop();
        GetChild<ItemNode>("itemNode")!.reload(rewardData.Given);
        GetController("isUnlock")!.SelectedIndex = rewardData.IsClaimed ? 1 : 0;
    }

    public void Open()
    {
        var openAni = GetTransition("openAni")!;
        openAni.SetHook("changePage", () =>
        {
            GetController("isUnlock")!.SelectedIndex = 1;
            UIEffect.Play("eft_ui_20", this, Size / 2, scale: 1 / 1.8f);
        });
        openAni.Play();
    }
}

/// <summary>A cell of the board: a dumpling, wrapped or open.</summary>
public sealed partial class BingoHDCommonItemNode : BingoSlotNode;

/// <summary>The reward at the end of a line.</summary>
public sealed partial class BingoHDBlackItemNode : BingoSlotNode;
