namespace TrialUI;

/// <summary>A reward of the clan's boss, with its reason.</summary>
public partial class ClanTrialRewardNode
{
    public ClanTrialRewardObject? clanTrialRewardObject { get; private set; }

    public void reload(ClanTrialRewardObject clanTrialRewardObject)
    {
        this.clanTrialRewardObject = clanTrialRewardObject;
        type.SelectedPage = clanTrialRewardObject.key;
        node.reload(clanTrialRewardObject.reward);
    }
}
