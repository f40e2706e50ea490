using Messages;

namespace Game.State;

/// <summary>Invitation events: stores the server's records of codes and invitees, and gives the rewards.</summary>
partial class EducationData
{
    /// <summary>The waiting requests, with the running one first. An answer does not name its event, so they are sent one at a time.</summary>
    private readonly Queue<CallForm> wantedInviteCodes = new();

    public event Action<CallRewardData>? claimCallRewardEvent;

    public void saveCall(CallForm form) => addCacheData(form.Key);

    /// <summary>Requests the player's code, his invitees and his inviter.</summary>
    public void AskInviteCode(CallForm form)
    {
        if (wantedInviteCodes.Contains(form) || HttpUtils.Instance?.inviteCodeGetRequest is not { } request)
            return;

        wantedInviteCodes.Enqueue(form);
        if (wantedInviteCodes.Count == 1)
            request.request(form.Key);
    }

    public void inviteCodeGetSuccByRequest(string key, InviteCodeGetModel? model)
    {
        if (model == null || CallForm.Of(key) is not { } form)
            return;

        form.Root.reloadByModel(model);
        saveCall(form);
    }

    /// <summary>Only marks the slot: the caller gives its reward in the same frame.</summary>
    public bool claimCallReward(CallForm form, CallRewardData rewardData)
    {
        if (!rewardData.claimSlot())
            return false;

        saveCall(form);
        claimCallRewardEvent?.Invoke(rewardData);
        return true;
    }

    /// <returns>The rewards; null if the team reward was already claimed.</returns>
    public SimpleRewardListConfig? claimSetMaxStageReward(CallForm form)
    {
        if (!form.Root.claimSetMaxStageReward())
            return null;

        saveCall(form);
        return GiveOfEvent(form.Event, form.Root.config.setMaxStageReward);
    }

    public void setCallName(CallForm form, string name)
    {
        form.Root.setName(name);
        saveCall(form);
    }

    public int refreshCallId(CallForm form)
    {
        saveCall(form);
        return form.Root.refreshCallId();
    }

    private void startCall()
    {
        var http = HttpUtils.Instance;
        wantedInviteCodes.Clear();
        OnAnswer(http?.inviteCodeClaimRequest, request => inviteCodeGetSuccByRequest(request.body.Key, request.answer.Data));
        OnAnswer(http?.inviteCodeGetRequest, request => inviteCodeGetSuccByRequest(request.body.Key, request.answer.Data));
        OnAnswer(http?.inviteCodeGetRequest, AskNextInviteCode);
        OnFailure(http?.inviteCodeGetRequest, AskNextInviteCode);
        sectionReaders[AllGet.GetInviteCode] = all => inviteCodeGetSuccByRequest(allGetQuery.InviteCodeKey, all.InviteCodeData);
        foreach (var form in CallForm.Loaded)
        {
            form.Event.TaskPayCondition = () => form.Root.unlockTask;
            if (form.TasksWaitForCode)
                form.Event.TaskCondition = form.Event.TaskPayCondition;
        }
    }

    private void AskNextInviteCode(InviteCodeGetHttpRequest request)
    {
        if (wantedInviteCodes.TryDequeue(out _) && wantedInviteCodes.TryPeek(out var next))
            request.request(next.Key);
    }
}
