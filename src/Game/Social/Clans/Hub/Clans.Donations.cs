using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// Giving chips to other members. The server only counts: the giver's game removes the chip, and the asker's game adds it.
    /// </summary>
    private sealed partial class Clans
    {
        private void StartClanDonations()
        {
            hub.OnAnswer(HttpUtils.Instance?.clanAddDonateRequest, request =>
            {
                if (!TakeDonations(request.answer.Donates))
                    return;

                Data.donate.addDonate(request.answer.Data);
                hub.donateAddSuccAction?.Invoke();
            });
            hub.OnAnswer(HttpUtils.Instance?.clanUpdateDonateRequest, request =>
            {
                if (TakeDonations(request.answer.Donates))
                    PayGift(request.body);
            });
            hub.OnFailure(HttpUtils.Instance?.clanUpdateDonateRequest, request =>
            {
                // The server has counted a gift whose answer was lost.
                if (request.responseParam.status == ClanErrorCode.ClanUpdateDonateReachEachUserMaxLimit
                    && !Data.donate.updateDatas.ContainsKey(request.body.DonateId))
                    PayGift(request.body);
            });
        }

        private void PayGift(ClanUpdateDonateReq gift)
        {
            Data.donate.addUpdateDonate(gift.DonateId);
            Data.donate.donateCount++;
            hub.removeEquipmentChip(gift.EquipmentId, gift.Count);
            Save();
            hub.donateUpdateSuccAction?.Invoke(gift);
        }

        /// <returns>False if he has left the clan meanwhile.</returns>
        private bool TakeDonations(IDictionary<long, ClanDonateModel> requests)
        {
            if (!Data.hasClan)
                return false;

            isClanFetchOvertaken = true;
            Data.reloadDonateModels(requests);
            Save();
            return true;
        }

        /// <param name="requests">Also full and ended ones: their last chips may have come while he was away.</param>
        private void ReceiveDonations(IEnumerable<ClanDonateModel> requests)
        {
            foreach (var request in requests)
            {
                if (request.UserId != hub.accountData?.userId || !Data.donate.addDatas.TryGetValue(request.DonateId, out var own)
                    || own.count >= request.Count)
                    continue;

                var arrived = request.Count - own.count;
                own.count = request.Count;
                hub.addEquipmentChip(request.EquipmentId, arrived);
                Save();
                hub.donateReceiveSuccAction?.Invoke(request.EquipmentId, arrived);
            }
        }
    }
}
