using Messages;

namespace Game.State;

partial class EducationData
{
    /// <summary>
    /// Giving chips to other members. The server only counts: the giver's game removes the chip, and the asker's game adds it.
    /// </summary>
    private sealed partial class Clans
    {
        private const int SecondsADay = 24 * 3600;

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
                TakeDonations(request.answer.Donates);
                PayGift(request.body);
            });
            hub.OnFailure(HttpUtils.Instance?.clanUpdateDonateRequest, request =>
            {
                // The server has counted a gift whose answer was lost.
                if (request.responseParam.status == ClanErrorCode.ClanUpdateDonateReachEachUserMaxLimit)
                    PayGift(request.body);
                else if (request.responseParam is { isUnknown: false, NeedsLogin: false })
                    EndGift();
            });
        }

        /// <summary>
        /// Gives one chip at a time, so that the last one can't be given twice. It is repeated until the server answers; until then, no other
        /// gift takes its place.
        /// </summary>
        public void GiveChip(ClanDonateModel request)
        {
            if (Data.donate.GivingTo == 0)
            {
                (Data.donate.GivingTo, Data.donate.GivingChip) = (request.DonateId, request.EquipmentId);
                Save();
                hub.SaveAndUpload();
            }

            GiveChipAgain();
        }

        private void GiveChipAgain()
        {
            if (Data.donate.GivingTo != 0 && HttpUtils.Instance?.clanUpdateDonateRequest is { status: not HttpStatus.Send } call)
                call.request(Data.donate.GivingTo, Data.donate.GivingChip);
        }

        private void EndGift()
        {
            Data.donate.GivingTo = 0;
            Save();
        }

        private void PayGift(ClanUpdateDonateReq gift)
        {
            EndGift();
            if (Data.donate.updateDatas.ContainsKey(gift.DonateId))
                return;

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
                if (request.UserId != hub.accountData?.userId)
                    continue;
                if (!Data.donate.addDatas.TryGetValue(request.DonateId, out var own))
                {
                    if (request.ExpiredTime < NTPManager.Instance.time + SecondsADay)
                        continue; // he may have had its chips, and have forgotten it since

                    // The answer to the request was lost, maybe days ago.
                    Data.donate.addDonate(request);
                    own = Data.donate.addDatas[request.DonateId];
                    Save();
                }

                if (own.count >= request.Count)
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
