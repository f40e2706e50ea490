using Messages;

namespace Game.State;

/// <summary>What others ask of the <see cref="Clans"/>.</summary>
partial class EducationData
{
    private Clans clans => field ??= new(this);

    public ClanData clanData => clans.Data;
    public UnlockSystemData clanUnlockSystemData => clans.clanUnlockSystemData;
    public bool isClanUnlock => clans.isClanUnlock;
    public Dictionary<int, bool> applyClanRequest => clans.applyClanRequest;
    public void saveClan() => clans.Save();
    public void viewClan() => clans.viewClan();
    public void addApplyJoinRequest(int clanId) => clans.addApplyJoinRequest(clanId);
    public void FoundClan(string name) => clans.FoundClan(name);
    public void updateClanDelay() => clans.updateClanDelay();
    public void WatchClan(Scope page) => clans.WatchClan(page);
    public ClanGetResult TakeClan(ClanModel? model, bool byTicked = true) => clans.TakeClan(model, byTicked);
    private void startClan() => clans.Start();
    private void UpdateClan() => clans.Update();
}
