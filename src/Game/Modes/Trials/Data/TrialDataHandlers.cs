/*
 * Binds each trial's module name to a handler type of its own. A class here only closes
 * TrialDataHandler over itself and returns a fixed string from module; loading and data handling
 * are inherited. When a configuration is loaded, OnLoadConfig passes that string to
 * TrialConfigRoot.setModule, which copies it to each level.
 */
namespace Game.Modes;

// One class for each trial. All differences between the trials are in their configuration.

public sealed class Trial1DataHandler : TrialDataHandler<Trial1DataHandler> { public override string module => "trial1"; }
/// <summary>
/// The type argument has to repeat the class's own name. The constraint would also accept another
/// handler, such as Trial1DataHandler, so a slip in a copied line compiles and ties this class to
/// the other one's type.
/// </summary>
public sealed class Trial2DataHandler : TrialDataHandler<Trial2DataHandler> { public override string module => "trial2"; }
public sealed class Trial3DataHandler : TrialDataHandler<Trial3DataHandler> { public override string module => "trial3"; }
public sealed class Trial4DataHandler : TrialDataHandler<Trial4DataHandler> { public override string module => "trial4"; }
public sealed class Trial5DataHandler : TrialDataHandler<Trial5DataHandler> { public override string module => "trial5"; }
public sealed class Trial6DataHandler : TrialDataHandler<Trial6DataHandler> { public override string module => "trial6"; }
public sealed class Trial7DataHandler : TrialDataHandler<Trial7DataHandler> { public override string module => "trial7"; }
public sealed class Trial8DataHandler : TrialDataHandler<Trial8DataHandler> { public override string module => "trial8"; }
public sealed class Trial9DataHandler : TrialDataHandler<Trial9DataHandler> { public override string module => "trial9"; }
public sealed class Trial10DataHandler : TrialDataHandler<Trial10DataHandler> { public override string module => "trial10"; }
/// <summary>
/// The property returns a literal and needs no instance state, so the name can be read even while a
/// base constructor runs.
/// </summary>
public sealed class Trial11DataHandler : TrialDataHandler<Trial11DataHandler> { public override string module => "trial11"; }
public sealed class Trial12DataHandler : TrialDataHandler<Trial12DataHandler> { public override string module => "trial12"; }
public sealed class Trial13DataHandler : TrialDataHandler<Trial13DataHandler> { public override string module => "trial13"; }
public sealed class Trial14DataHandler : TrialDataHandler<Trial14DataHandler> { public override string module => "trial14"; }
public sealed class Trial15DataHandler : TrialDataHandler<Trial15DataHandler> { public override string module => "trial15"; }
public sealed class Trial16DataHandler : TrialDataHandler<Trial16DataHandler> { public override string module => "trial16"; }
public sealed class Trial17DataHandler : TrialDataHandler<Trial17DataHandler> { public override string module => "trial17"; }
public sealed class Trial18DataHandler : TrialDataHandler<Trial18DataHandler> { public override string module => "trial18"; }
public sealed class Trial19DataHandler : TrialDataHandler<Trial19DataHandler> { public override string module => "trial19"; }
/// <summary>
/// The name also reaches the log: if a weapon type has no introduction,
/// TrialConfigRoot.reloadStageByReward starts its error with "trial20:" for this trial.
/// </summary>
public sealed class Trial20DataHandler : TrialDataHandler<Trial20DataHandler> { public override string module => "trial20"; }
public sealed class Trial21DataHandler : TrialDataHandler<Trial21DataHandler> { public override string module => "trial21"; }
public sealed class Trial22DataHandler : TrialDataHandler<Trial22DataHandler> { public override string module => "trial22"; }
public sealed class Trial23DataHandler : TrialDataHandler<Trial23DataHandler> { public override string module => "trial23"; }
public sealed class Trial24DataHandler : TrialDataHandler<Trial24DataHandler> { public override string module => "trial24"; }
public sealed class Trial25DataHandler : TrialDataHandler<Trial25DataHandler> { public override string module => "trial25"; }
public sealed class Trial26DataHandler : TrialDataHandler<Trial26DataHandler> { public override string module => "trial26"; }
public sealed class Trial27DataHandler : TrialDataHandler<Trial27DataHandler> { public override string module => "trial27"; }
public sealed class Trial28DataHandler : TrialDataHandler<Trial28DataHandler> { public override string module => "trial28"; }
/// <summary>
/// The numbers have gaps, from 28 to 100 and from 101 to 200, so the set of modules can't be found
/// by counting up.
/// </summary>
public sealed class Trial100DataHandler : TrialDataHandler<Trial100DataHandler> { public override string module => "trial100"; }
public sealed class Trial101DataHandler : TrialDataHandler<Trial101DataHandler> { public override string module => "trial101"; }
public sealed class Trial200DataHandler : TrialDataHandler<Trial200DataHandler> { public override string module => "trial200"; }
/// <summary>
/// Class name and string are matched by hand: the compiler neither ties the 201 in one to the 201
/// in the other nor keeps two classes from returning the same module.
/// </summary>
public sealed class Trial201DataHandler : TrialDataHandler<Trial201DataHandler> { public override string module => "trial201"; }
