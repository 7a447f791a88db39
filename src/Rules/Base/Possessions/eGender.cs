/*
 * Numbers the sexes from 0, so an unset value reads as Female.
 */
namespace Fernhoof.Base;

public enum eGender
{
    Female = 0,
    Male = 1,
    Both = 2,
}
