namespace Game.Screens;

// TODO: trials - their page
public sealed class TrialTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrialUI";
}

// TODO: schools - their page
public sealed class TalentTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TalentUI";
}

// TODO: tour - its page; while it is shown, the bar at the top counts what is needed there
public sealed class TourTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TourUI";
}

// TODO: training - its page
public sealed class TrainingTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrainingUI";
}

// TODO: equipment screens - the hero's page
public sealed class EquipTabPackageObj : EduTabPackageObj
{
    public override string packageName => "EquipmentUI";
}

// TODO: shop - its page
public sealed class StoreTabPackageObj : EduTabPackageObj
{
    public override string packageName => "StoreUI";
}
