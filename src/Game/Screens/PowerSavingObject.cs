using Game.Battle;

namespace Game.Screens;

/// <summary>The battle goes on while the screen shows next to nothing.</summary>
// TODO: main screen - saving power
public partial class PowerSavingObject : EducationObject
{
    public void onHeroDead() { }
}
