namespace Game.State;

/// <summary>
/// The event that pays gems for the age of the player's account. Its tasks are counted and paid with those of all events.
/// </summary>
partial class EducationData
{
    public YWHDDataRoot? ywhdDataRoot => YWHDDataHandler.Instance.dataRoot;

    public YWHDData? ywhdData1 => ywhdDataRoot?.getData(1);

    public void saveYWHD() => addCacheData(EduModule.YWHD);

    /// <returns>The rewards given; null when they were claimed before.</returns>
    public SimpleRewardListConfig? claimYWHDCourseReward(YWHDData hdData)
    {
        if (hdData.claimCourse)
            return null;

        hdData.setClaimCourse();
        var given = GiveOfEvent(hdData, hdData.courseReward);
        hdData.TellClaimed();
        return given;
    }

    private void startYWHD() => Scope.Listen(this, it => it.openGetSuccAction += openGetSucc);

    private void openGetSucc(OpenData openData)
    {
        if (ywhdData1 is not { } data || openData != data.openData)
            return;

        if (data.fixReward() is > 0 and var owed)
        {
            var mail = addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, owed)]);
            (mail.name, mail.desc) = (
                LocalizedUtils.StringForKey("遊玩回饋寶石補償"),
                LocalizedUtils.StringForKey(
                    "由於遊玩回饋活動中未能及時讀取到您的註冊時間，導致您在遊玩回饋活動中只領取到50寶石，特此向您補送少領的寶石。感謝您的理解和支持。"));
        }

        saveYWHD();
    }
}
