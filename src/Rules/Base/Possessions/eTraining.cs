/*
 * Numbers the abilities that a LocalTraining plan lists; None is the default.
 */
namespace Fernhoof.Base;

public enum eTraining
{
    None = 0,
    Speed = 1,
    Accel = 2,
    Gallop = 3,
    Endurance = 4,
    Balance = 5,
}
