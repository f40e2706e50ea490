using Messages;

namespace ClanUI;

/// <summary>A member's place and his share of the damage to the boss.</summary>
public partial class ClanPerRankCellNode
{
    private const int Medals = 3;

    /// <param name="index">His place, from 0.</param>
    public void reload(EducationData educationData, ClanTrialFormModel model, int index)
    {
        userName.Text = Markup.Escape(model.Name);
        scoreLabel.Text = LocalizedUtils.Format("{0:f2}%", model.Score * 100);
        (shareBar.Max, shareBar.Value) = (1, model.Score);
        myRank.SelectedIndex = model.UserId == educationData.accountData?.userId ? 1 : 0;
        rankNode.status.SelectedIndex = Math.Min(index, Medals);
        rankNode.Text = $"{index + 1}";
    }
}
