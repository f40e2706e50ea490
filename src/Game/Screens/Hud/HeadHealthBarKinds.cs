namespace EducationUI;

public partial class EnemyHealthNode : HeadHealthBar;

public partial class HeroHealthNode : HeadHealthBar;
