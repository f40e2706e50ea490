namespace Game.UI;

/// <summary>
/// The keys of the badges. An item's key is a prefix from here and the item's id: <c>RedPointKey.Book + book.id</c>.
/// </summary>
public static class RedPointKey
{
    public const string
        BattleAds = "BattleAds", BattlePassSideBtn = "BattlePassSideBtn", BattlePass = "BattlePass",
        BattlePassTaskTab = "BattlePassTaskTab", BattlePassRewardTab = "BattlePassRewardTab",
        BattlePassTask = "BattlePassTask", BattlePassReward = "BattlePassReward", beginnersPack = "beginnersPack",
        Book = "Book", TrainingEduTabBookTab = "TrainingEduTabBookTab", bounty = "bounty", Breakthrough = "Breakthrough",
        bwhd = "bwhd", bwhdTaskTab = "bwhdTaskTab", bwhdRewardTab = "bwhdRewardTab", call = "call", callSet = "callSet",
        callName = "callName", call2 = "call2", callSet2 = "callSet2", callName2 = "callName2", call3 = "call3",
        callSet3 = "callSet3", callName3 = "callName3", ChainedGift2SideBtn = "ChainedGift2SideBtn",
        ChainedGiftHD2 = "ChainedGiftHD2", chip = "chip", equipmentChip = "equipmentChip", resourceChip = "resourceChip",
        EquipManager = "EquipManager", Clan = "Clan", TalentEduTabClanTab = "TalentEduTabClanTab",
        ClanTaskBtn = "ClanTaskBtn", ClanDetailBtn = "ClanDetailBtn", ClanTrialTab = "ClanTrialTab",
        ClanEquipmentSuitTab = "ClanEquipmentSuitTab", ClanJoinTab = "ClanJoinTab", ClanPerTaskTab = "ClanPerTaskTab",
        ClanMemTaskTab = "ClanMemTaskTab", TrialEduTab = "TrialEduTab", TalentEduTab = "TalentEduTab",
        TourEduTab = "TourEduTab", TrainingEduTab = "TrainingEduTab", EquipmentEduTab = "EquipmentEduTab",
        StoreEduTab = "StoreEduTab", EquipmentBonus = "EquipmentBonus", GemGift = "GemGift", HDSideBtn = "HDSideBtn",
        HD = "HD", HDTaskTab = "HDTaskTab", HDRewardTab = "HDRewardTab", HDTask = "HDTask", HDReward = "HDReward",
        ZQHDTask = "ZQHDTask", WeekHD = "WeekHD", TrialHD = "TrialHD", SignInHD = "SignInHD", ChestHD = "ChestHD",
        CircleHD = "CircleHD", BingoHD = "BingoHD", TDSHD = "TDSHD", TreeHD = "TreeHD", WYHD = "WYHD", SummerHD = "SummerHD",
        ChainedGiftHD = "ChainedGiftHD", XMWC = "XMWC", YLXX = "YLXX", XTJTrial = "XTJTrial", JXHL = "JXHL", kfqd = "kfqd",
        LoginBonusSideBtn = "LoginBonusSideBtn", Mail = "Mail", MailTab = "MailTab", MailInstance = "MailInstance",
        Mind = "Mind", TalentEduTabMindTab = "TalentEduTabMindTab", NTTaskTab = "NTTaskTab", NTRewardTab = "NTRewardTab",
        NTTask = "NTTask", NTReward = "NTReward", RaceHDRankSideBtn = "RaceHDRankSideBtn", RaceHD = "RaceHD", Reset = "Reset",
        SectBook = "SectBook", TalentEduTabSectBookTab = "TalentEduTabSectBookTab", SignIn = "SignIn", Sticker = "Sticker",
        StickerTab = "StickerTab", EquipmentEduTabStickerTab = "EquipmentEduTabStickerTab", StoreTab = "StoreTab",
        StoreModule = "StoreModule", StoreItem = "StoreItem", FirstPay = "FirstPay", Suit = "Suit", EquipIns = "EquipIns",
        Task = "Task", SpecTask = "SpecTask", Daily = "Daily", Week = "Week", Novice = "Novice", TaskTab = "TaskTab",
        StageTask = "StageTask", DailyTaskTab = "DailyTaskTab", WeekTaskTab = "WeekTaskTab", DailyTask = "DailyTask",
        WeekTask = "WeekTask", DailyStageTask = "DailyStageTask", WeekStageTask = "WeekStageTask",
        NoviceTaskTab = "NoviceTaskTab", House = "House", Friend = "Friend", TourDice = "TourDice",
        FriendTaskTab = "FriendTaskTab", FriendMsgTab = "FriendMsgTab", Training = "Training",
        TrainingEduTabTrainingTab = "TrainingEduTabTrainingTab", TreasureHub = "TreasureHub",
        TreasureHubAccumulatedReward = "TreasureHubAccumulatedReward", TreasureHubAccRewardItem = "TreasureHubAccRewardItem",
        Trial = "Trial", TrialTabNormal = "TrialTabNormal", TrialTabMystery = "TrialTabMystery", TrialModule = "TrialModule",
        TrialTickets = "TrialTickets",
        TrialBonus = "TrialBonus", TrialBonusRewardItem = "TrialBonusRewardItem", tzhd = "tzhd", Vanity = "Vanity",
        VanityTab = "VanityTab", EquipmentEduTabVanityTab = "EquipmentEduTabVanityTab", WeaponLevel = "WeaponLevel",
        EquipmentEduTabEquipTab = "EquipmentEduTabEquipTab", WYBZ = "WYBZ", WYBZReward = "WYBZReward",
        WYBZRewardTab = "WYBZRewardTab", ywhd = "ywhd";

    public static string getTreasureHubAccRewardItemKey(int targetAccCount) => TreasureHubAccRewardItem + targetAccCount;

    public static string getTrialBonusRewardItemKey(int trialTicketCount, int rewardType) =>
        $"{TrialBonusRewardItem}_{trialTicketCount}_{rewardType}";
}
