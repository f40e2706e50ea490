namespace BucketUI;

/// <summary>A reward in the bucket's window. A tap picks it or takes the pick back; holding shows its description.</summary>
public partial class BucketRewardCellNode
{
    private const float HoldTime = 0.5f;

    private LongPressGesture? hold;
    private Action<SimpleRewardConfig>? tapped;
    private bool inLongPress;

    public SimpleRewardConfig? con { get; private set; }

    public void reload(SimpleRewardConfig con, Action<SimpleRewardConfig> tapped)
    {
        (this.con, this.tapped) = (con, tapped);
        node.reload(con);
        node.hideName.SelectedIndex = 1;
        if (node.weaponNode is { } weapon)
            weapon.hideNameLabel.SelectedIndex = 0;
    }

    public void ShowPicks(int picks)
    {
        isSelected.SelectedIndex = picks > 0 ? 1 : 0;
        countLabel.Visible = picks > 1;
        countLabel.Text = LocalizedUtils.Format("x{0}", picks);
    }

    public override void Dispose()
    {
        hold?.Dispose();
        base.Dispose();
    }

    protected override void OnCreated()
    {
        node.canPopWindow = false;
        hold = new LongPressGesture(this) { Trigger = HoldTime };
        hold.Fired.Add(Explain);

        // Delayed by a frame, so that the click that ends the hold doesn't pick the reward.
        hold.Ended.Add(() => UIAction.runDelayAction(this, 0, () => inLongPress = false));
        Clicked.Add(() =>
        {
            if (!inLongPress && con != null)
                tapped?.Invoke(con);
        });
    }

    private void Explain()
    {
        if (inLongPress || con == null)
            return;

        inLongPress = true;
        PopupManager.Instance.ShowWindow(new ItemInfoWindow(con));
    }
}
