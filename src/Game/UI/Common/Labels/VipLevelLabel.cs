using EducationUI;

namespace CommonUI;

/// <summary>The player's VIP level, once that feature is unlocked.</summary>
public abstract class VipLevelLabel : Label
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        var (unlock, levels) = (educationNode.mainData.unlockSystemDataRoot.vipUnlockData, VipDataHandler.Instance.dataRoot);
        Scope.Listen(levels, it => it.upgradeEvent += Refresh);
        Scope.BindUnlock(unlock, _ => Refresh());

        void Refresh()
        {
            Visible = unlock.isUnlock;
            reloadView($"{levels.level}");
        }
    }

    protected virtual void reloadView(string level) => Text = level;
}

public partial class VipLabel : VipLevelLabel;

/// <summary>The bare number, for a row: it takes no space while it is hidden.</summary>
public partial class VipLabel2 : VipLevelLabel
{
    private const float Margins = 40;

    protected override void reloadView(string level)
    {
        titleLabel.Text = level;
        Width = Visible ? titleLabel.Width + Margins : 0;
    }
}
