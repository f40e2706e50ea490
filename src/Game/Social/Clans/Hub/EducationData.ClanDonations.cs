using Messages;

namespace Game.State;

/// <summary>
/// Giving chips to other members. The server only counts: the giver's game removes the chip, and the asker's game adds it.
/// </summary>
partial class EducationData
{
    /// <summary>Raised when the player's request was accepted.</summary>
    public event Action? donateAddSuccAction;

    /// <summary>Raised when he has given a chip.</summary>
    public event Action<ClanUpdateDonateReq>? donateUpdateSuccAction;

    /// <summary>Raised when he has received chips, with the equipment's id and the number.</summary>
    public event Action<int, int>? donateReceiveSuccAction;

    private void StartClanDonations()
    {
        OnAnswer(HttpUtils.Instance?.clanAddDonateRequest, request =>
        {
            if (!TakeDonations(request.answer.Donates))
                return;

            clanData.donate.addDonate(request.answer.Data);
            donateAddSuccAction?.Invoke();
        });
        OnAnswer(HttpUtils.Instance?.clanUpdateDonateRequest, request =>
        {
            if (TakeDonations(request.answer.Donates))
                PayGift(request.body);
        });
        OnFailure(HttpUtils.Instance?.clanUpdateDonateRequest, request =>
        {
            // The server has counted a gift whose answer was lost.
            if (request.responseParam.status == ClanErrorCode.ClanUpdateDonateReachEachUserMaxLimit
                && !clanData.donate.updateDatas.ContainsKey(request.body.DonateId))
                PayGift(request.body);
        });
    }

    private void PayGift(ClanUpdateDonateReq gift)
    {
        clanData.donate.addUpdateDonate(gift.DonateId);
        clanData.donate.donateCount++;
        removeEquipmentChip(gift.EquipmentId, gift.Count);
        saveClan();
        donateUpdateSuccAction?.Invoke(gift);
    }

    /// <returns>False if he has left the clan meanwhile.</returns>
    private bool TakeDonations(IDictionary<long, ClanDonateModel> requests)
    {
        if (!clanData.hasClan)
            return false;

        isClanFetchOvertaken = true;
        clanData.reloadDonateModels(requests);
        saveClan();
        return true;
    }

    /// <param name="requests">Also full and ended ones: their last chips may have come while he was away.</param>
    private void ReceiveDonations(IEnumerable<ClanDonateModel> requests)
    {
        foreach (var request in requests)
        {
            if (request.UserId != accountData?.userId || !clanData.donate.addDatas.TryGetValue(request.DonateId, out var own)
                || own.count >= request.Count)
                continue;

            var arrived = request.Count - own.count;
            own.count = request.Count;
            addEquipmentChip(request.EquipmentId, arrived);
            saveClan();
            donateReceiveSuccAction?.Invoke(request.EquipmentId, arrived);
        }
    }
}
