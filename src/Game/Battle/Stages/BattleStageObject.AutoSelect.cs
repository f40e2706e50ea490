namespace Game.Battle;

/// <summary>The switch with which the player lets the game choose, at random, among what a run offers.</summary>
public partial class BattleStageObject
{
    private bool _canAutoSelect;
    private bool _autoSelecting;

    /// <summary>The switch is visible from the start.</summary>
    public virtual bool needAutoSelect => false;

    /// <summary>The switch is visible.</summary>
    public bool canAutoSelect
    {
        get => _canAutoSelect;
        set
        {
            _canAutoSelect = value;
            if (!value)
                autoSelecting = false;
            mainNode.battleUINode.autoSelectBtn.Visible = value;
        }
    }

    public bool autoSelecting
    {
        get => _autoSelecting;
        set
        {
            _autoSelecting = value;
            mainNode.battleUINode.autoSelectBtn.status.SelectedIndex = value ? 1 : 0;
        }
    }

    public virtual void onClickAutoSelectBtn()
    {
        if (!canAutoSelect)
        {
            autoSelecting = false;
            return;
        }

        autoSelecting = !autoSelecting;
        Toast.Show(autoSelecting ? "自动选择开启，将自动选择接下来出现的秘籍" : "现在不会自动选择秘籍了");
    }

    private void startAutoSelect()
    {
        canAutoSelect = needAutoSelect;
        autoSelecting = false;
        mainNode.battleUINode.autoSelectBtn.Clicked.Add(onClickAutoSelectBtn);
    }

    private void stopAutoSelect()
    {
        canAutoSelect = false;
        mainNode.battleUINode.autoSelectBtn.Clicked.Remove(onClickAutoSelectBtn);
    }
}
